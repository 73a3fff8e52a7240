namespace Tessaroon.Art;

/// <summary>Clothes: what lies on the torso, and what it means for the arms. Drawn for a body 72 wide and 60 high, then fitted.</summary>
public sealed record Outfit(Action<PeoplePen> Front, Action<PeoplePen>? Rear = null)
{
    /// <summary>0 leaves the arms bare, 1 covers the upper arms, 2 both.</summary>
    public int Sleeves { get; init; } = 2;

    public Func<Person, SKColor> SleeveDye { get; init; } = who => who.Cloth;
    public Func<Person, SKColor>? Gloves { get; init; }

    /// <summary>Drawn over the upper and the lower arm, from the joint downwards.</summary>
    public Action<PeoplePen>? Shoulder { get; init; }
    public Action<PeoplePen>? Cuff { get; init; }
}
