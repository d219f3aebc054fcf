public enum Hand { Club, Axe, Brazier, Crystal, Fan, Crook, Icicle, Cannon, Daggers, Pickaxe, Bomb, Sabres, Rocket }
