namespace Engine;

public enum DeviceKind { Keyboard, Gamepad, Mouse, Touch }
