namespace Tessaroon.Rows;

/// <summary>The bands of the magic-find value. None gives a bonus, as nothing in the game depends on tokens.</summary>
internal sealed class MagicFindRows : RowSet
{
    protected override void Write()
    {
        Add(new ConfMFvalue { sn = 1, mfValueMin = 0, mfValueMax = 100 });
        Add(new ConfMFvalue { sn = 2, mfValueMin = 100, mfValueMax = 1000 });
    }
}
