/// <summary>The sheets of panels, buttons, icons and digits.</summary>
public static class InterfaceSheets
{
    public static readonly Share[] All = [];
}
