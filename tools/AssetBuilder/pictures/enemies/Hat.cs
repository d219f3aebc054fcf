public enum Hat { Cap, Horns, Flames, Crystals, Straw, Lure, Fur, Goggles, Mask, Lamp, Flyer, Topknot }
