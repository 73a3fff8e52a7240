namespace Tessaroon.Client;

/// <summary>The fight for which the team editor is open.</summary>
/// <param name="Start">Sends the request for the team of that id, which is saved by then. Whoever gets the answer opens the screen.</param>
public sealed record FightOffer(Action<int> Start)
{
    /// <summary>What the fight costs one or more of; null if it is free.</summary>
    public EnergyType? Energy { get; init; }

    public int Price { get; init; } = 1;

    /// <summary>The power that is enough; 0 if nobody knows.</summary>
    public int Power { get; init; }

    /// <summary>The elements of the other side, for the advice on who is strong here.</summary>
    public IReadOnlyList<int> FoeElements { get; init; } = [];

    public bool CanPay => Energy is not { } energy || EnergyKind.Of(energy).Amount >= Price;

    /// <summary>Sends the team off. An earlier rise in level is forgotten, because the result celebrates only one that this fight brings.</summary>
    public void Begin(int teamId)
    {
        PlayerModel.Instance.IsLevelUp = false;
        Start(teamId);
    }
}
