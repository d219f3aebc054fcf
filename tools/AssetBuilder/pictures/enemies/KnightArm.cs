public enum KnightArm { Sword, Hammer, Gauntlet }
