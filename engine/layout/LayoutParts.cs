namespace Tessaroon.Engine;

/// <summary>The enabled components of one object that bear on layout, found in one pass.</summary>
internal readonly struct LayoutParts
{
    private readonly LayoutItem? item;
    private readonly SelfSizing? sizing;
    private readonly IPreferredSize? content;

    public LayoutParts(Transform transform)
    {
        Transform = transform;
        foreach (var component in transform.SceneObject.Components)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case LayoutGroup found: Group ??= found; break;
                case LayoutItem found: item ??= found; break;
                case SelfSizing found: sizing ??= found; break;
                case IPreferredSize found: content ??= found; break;
            }
        }
    }

    public Transform Transform { get; }
    public LayoutGroup? Group { get; }
    public bool IsIgnored => item is { Ignore: true };
    public bool DecidesAnything => Group is not null || sizing is not null;

    /// <summary>What the object asks of a group that sets its size; null when nothing on it has an opinion.</summary>
    public Demand? Demand(Axis axis)
    {
        var demand = ContentDemand(axis);
        return sizing?.Length(axis, demand) is { } length ? new(Math.Min(demand?.Min ?? 0, length), length, demand?.Flexible ?? 0) : demand;
    }

    /// <summary>The length that the object has when nobody else sets it.</summary>
    public float OwnLength(Axis axis) => sizing?.Length(axis, ContentDemand(axis)) ?? Transform.Size[(int)axis];

    // A group comes first, so that the picture behind it does not hold it at the picture's size.
    private Demand? ContentDemand(Axis axis)
    {
        var own = Group?.Demand;
        if (own is null && content is not null) own = new(0, axis == Axis.Horizontal ? content.PreferredWidth : content.PreferredHeight);
        return item is null ? own : item.Amend(own, axis);
    }
}
