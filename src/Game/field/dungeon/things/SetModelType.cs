namespace app;

public enum SetModelType { Grass, Tree, Woodbox, Ore }
