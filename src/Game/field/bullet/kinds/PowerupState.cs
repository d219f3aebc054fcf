namespace app;

public enum PowerupState { Loop }
