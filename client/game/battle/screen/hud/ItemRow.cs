namespace Tessaroon.Client;

/// <summary>The battle items under the board.</summary>
internal sealed class ItemRow
{
    private readonly Dictionary<int, ItemButton> buttons = [];

    public ItemRow(SceneObject root, Fight fight, Action<int> tapped)
    {
        var kinds = fight.Start.Items.Select(item => item.Sn).Distinct().ToList();
        foreach (var (index, slot) in root.Transform.Children.ToArray().Index())
        {
            slot.SceneObject.Active = index < kinds.Count;
            if (!slot.SceneObject.Active || RewardLook.Of(RootType.ITEM, kinds[index]) is not { } look) continue;
            var item = kinds[index];
            buttons[item] = new(slot.SceneObject, look, () => tapped(item));
            buttons[item].ShowCount(fight.ItemsLeft(item));
        }
    }

    /// <summary>The item that waits for a hero; 0 for none.</summary>
    public int Chosen
    {
        get;
        set
        {
            field = value;
            foreach (var (item, button) in buttons) button.Mark(item == value);
        }
    }

    /// <summary>Counts one off, and answers with its picture and where it lies.</summary>
    public (Sprite? Picture, Vector2 Point) Take(int item, int left)
    {
        if (!buttons.TryGetValue(item, out var button)) return default;
        button.ShowCount(left);
        return (button.Picture, button.Point);
    }
}
