public enum Hat { Cap, Hood, Horns, Fur, Lamp, Mask, Goggles }
