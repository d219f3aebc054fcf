/*
 * Writes the label anew from the backend's current user with each update, so a change of user
 * shows without being announced.
 */
namespace app.gui;

/// <summary>Tells who is logged in.</summary>
public sealed class GetCurrentUser : Component
{
    public required Label CurrentUser_Text { get; init; }

    protected override void OnUpdate() =>
        CurrentUser_Text.Text = World.Services.Backend.CurrentUser is { } user ? $"CurrentUser:{user}" : "CurrentUser: nothing";
}
