namespace Tessaroon.Client;

/// <summary>The battle items under the board.</summary>
internal sealed class ItemRow
{
    private readonly Dictionary<int, SceneObject> cells = [];

    public ItemRow(SceneObject root, Fight fight, Action<int> tapped)
    {
        var kinds = fight.Start.Items.Select(item => item.Sn).Distinct().ToList();
        foreach (var (index, slot) in root.Transform.Children.ToArray().Index())
        {
            var cell = slot.SceneObject;
            cell.Active = index < kinds.Count;
            if (!cell.Active || RewardLook.Of(RootType.ITEM, kinds[index]) is not { } look) continue;
            var item = kinds[index];
            cells[item] = cell;
            cell.Get<Image>()!.Sprite = FightKit.Theme($"Cell{look.Quality}");
            cell.Find<Image>("Icon")!.Sprite = look.Icon;
            cell.Get<GameButton>()!.Clicked += () => tapped(item);
            ShowCount(cell, fight.ItemsLeft(item));
        }
    }

    /// <summary>The item that waits for a hero; 0 for none.</summary>
    public int Chosen
    {
        get;
        set
        {
            field = value;
            foreach (var (item, cell) in cells) cell.Find("Chosen")!.Active = item == value;
        }
    }

    /// <summary>Counts one off, and answers with its picture and where it lies.</summary>
    public (Sprite? Picture, Vector2 Point) Take(int item, int left)
    {
        if (!cells.TryGetValue(item, out var cell)) return default;
        ShowCount(cell, left);
        return (cell.Find<Image>("Icon")!.Sprite, cell.Transform.WorldPosition);
    }

    private static void ShowCount(SceneObject cell, int count)
    {
        cell.Find<Text>("Amount")!.Value = $"{count}";
        if (count > 0) return;
        cell.Get<GameButton>()!.SetButtonEnable(false);
        cell.Get<Image>()!.Material = cell.Find<Image>("Icon")!.Material = Material.Grey;
    }
}
