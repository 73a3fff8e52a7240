namespace Tessaroon.Client;

/// <summary>A zombie among rewards.</summary>
public sealed class ZombieUIItem : UIItem
{
    [Uncalled]
    public int configId => Id;

    public void FillData(int configZombieId, long num, bool showEffect) =>
        Fill(RootType.Zombie, configZombieId, num, showEffect, num > 1 ? num : null);
}
