namespace app;

public enum PlayerClass
{
    Fighter, Warrior, Wizard, Traveller,
}
