namespace app.gui;

public enum TweenWorkType { LocalMove, Wait, Fadeout, Fadein, Scale, LocalJump }
