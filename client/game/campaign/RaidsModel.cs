namespace Tessaroon.Client;

/// <summary>The player's raids.</summary>
[Placeholder]
public sealed class RaidsModel : Singleton<RaidsModel>
{
    /// <summary>There is no tournament, so nobody is in its team.</summary>
    public bool HeroInToutnamentTeam(long heroId) => false;
}
