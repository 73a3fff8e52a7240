namespace Tessaroon.Client;

/// <summary>Gold stripes for the ranks that are reached, dark ones for those still to come.</summary>
public sealed class RankRow : Component
{
    [Child(".")] private readonly SceneObject[] stripes = null!;
    [Child("*/On")] private readonly SceneObject[] reached = null!;

    public void Show(int rank, int top)
    {
        stripes.ShowFirst(top);
        reached.ShowFirst(rank);
    }
}
