namespace app;

public enum EaseCurve { Sine, Quad, Cubic, Quint, Expo, Circ, Back, Elastic, Bounce }
