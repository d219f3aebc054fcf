public enum Hand { Club, Staff, Axe, Bomb, Pickaxe, Dagger, Cannon }
