namespace app;

[Flags]
public enum GameFlag : uint
{
    None = 0,
    Opening = 1,
    Class_Warrior = 2,
    Class_Wizard = 4,
    Review = 1024,
}
