namespace Tessaroon.Client;

/// <summary>An item that gives a hero experience.</summary>
public sealed class ExpUIItem : UIItem
{
    [Uncalled]
    public int configId => Id;

    public void FillData(int configExpId, long num, bool showEffect) =>
        Fill(RootType.ExpItem, configExpId, num, showEffect, num > 1 ? num : null);
}
