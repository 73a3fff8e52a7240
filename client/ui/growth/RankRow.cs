namespace Tessaroon.Client;

/// <summary>Gold stripes for the ranks that are reached, dark ones for those still to come. Each child has a child "On".</summary>
public sealed class RankRow : Component
{
    public void Show(int rank, int top)
    {
        for (var index = 0; index < Transform.ChildCount; index++)
        {
            var stripe = Transform.Children[index].SceneObject;
            stripe.Active = index < top;
            stripe.Find("On")!.Active = index < rank;
        }
    }
}
