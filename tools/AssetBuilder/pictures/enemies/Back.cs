public enum Back { None, Cape, Scarf, Rucksack, Bombs, Keg }
