namespace Tessaroon.Client;

/// <summary>Three quests side by side. The first row of a kind has a title, and is higher by that.</summary>
public abstract class BattlePassQuestRow : ShopCell
{
    public const int Columns = 3;

    [Child("Rect_Title")] private readonly Transform title = null!;
    [Child("Items")] private readonly Transform slots = null!;
    [Child("Items")] private readonly BattlePassChallengsSubItem[] items = null!;

    /// <param name="row">The row's index among those of these quests.</param>
    /// <param name="claim">Gets the quest and the place where its points are shown.</param>
    public void SetData(List<BattlepassQuestInfo> quests, int row, Action<BattlepassQuestInfo, Vector2> claim)
    {
        title.SceneObject.Active = row == 0;
        Transform.Height = slots.Height + (row == 0 ? title.Height : 0);
        foreach (var (column, slot) in items.Index())
        {
            if (quests.ElementAtOrDefault(row * Columns + column) is { } quest)
                slot.SetData(quest, () => claim(quest, slot.GetExpIconPos()));
            else slot.Hide();
        }

        Tick();
    }
}
