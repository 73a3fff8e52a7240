namespace Tessaroon.Client;

/// <summary>Switches an effect on and off, each cell at a pace of its own.</summary>
public sealed class AwardItemScript2 : Component
{
    public SceneObject? Rect_Effect { get; set; }

    protected override void OnStart() => CallLater(0, ShowEffect, repeatEvery: Random.Shared.Next(1, 10));

    private void ShowEffect() => Rect_Effect?.Active ^= true;
}
