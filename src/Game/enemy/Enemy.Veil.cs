namespace app;

/// <summary>Whoever is as large as a house lets the hero be seen behind him.</summary>
public abstract partial class Enemy
{
    const float TallFrom = 80, Wide = 0.32f, High = 0.75f, SeeThrough = 0.62f, VeilStep = 0.05f;

    void showHeroBehind()
    {
        // Whoever is put together from many parts would show them all.
        if (LinkedSprites.Count != 1 || LinkedSprites[0].Sprite is not { Height: > TallFrom } picture || GameManager.Instance?.primaryPlayer is not { } hero) return;
        var way = hero.position - position;
        bool isHidden = way.Y > 0 && way.Y < picture.Height * High && MathF.Abs(way.X) < picture.Width * Wide;
        veil = isHidden ? MathF.Max(veil - VeilStep, SeeThrough) : MathF.Min(veil + VeilStep, 1);
    }
}
