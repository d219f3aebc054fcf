namespace app;

public enum PlayerNPCState { Wait, Run }
