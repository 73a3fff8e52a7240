namespace Tessaroon.Client;

/// <summary>What the main interface remembers between openings of the city.</summary>
public sealed class MainUIModel : Singleton<MainUIModel>
{
    [Placeholder] public void SetCheckMapEffect() { }
}
