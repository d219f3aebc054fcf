/// <summary>
/// How a goblin is built: the length of legs and trunk, the width, how far its neck bends forward, the size of the head; the length of a robe, if it
/// wears one; the size of the whole, and how far back its ears lie.
/// </summary>
public sealed record Build(float Leg = 7, float Trunk = 10, float Wide = 1, float Hunch = 0, float Head = 1, float Robe = 0, float Size = 1, float Ear = 0);
