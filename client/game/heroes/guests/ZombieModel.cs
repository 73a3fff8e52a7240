namespace Tessaroon.Client;

/// <summary>The player's sleepwalker guests by their id.</summary>
public sealed class ZombieModel : DataDictionary<long, ZombieData>
{
    public static ZombieModel Instance => Singleton<ZombieModel>.Instance;

    /// <summary>Empty also before the guests have arrived.</summary>
    public ZombieData[] All => IsInit ? GetAllValues() : [];

    public void ClearNewState() => Array.ForEach(All, zombie => zombie.ClearNewState());

    public int GetAllNewCout() => All.Count(zombie => zombie.IsNew);
}
