public enum SlimeKind { Sprout, Toadstool, Feelers, Gems, King }
