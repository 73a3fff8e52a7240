namespace Tessaroon.Client;

/// <summary>A reward that can be chosen for the tarot.</summary>
public sealed class TarotSelectItem : Component
{
    [Child("Selected")] private readonly SceneObject selectedGo = null!;
    [Child("Glow")] private readonly SceneObject effectGo = null!;
    [Child("Award")] private readonly AwardItemScript1 awardItem = null!;
    [Child("Name")] private readonly Text nameText = null!;
    [Child("Select")] private readonly GameButton selectButton = null!;
    [Child("Info")] private readonly GameButton infoButton = null!;

    private Action? select;

    public static TarotSelectItem GetItem(SceneObject parent) => CellTemplates.Add<TarotSelectItem>("Window_Tarot/TarotSelectItem", parent);

    /// <summary>Without a reward it hides.</summary>
    public void InitData(DActivityTarotRewardPoolItemConf? reward, Action<DActivityTarotRewardPoolItemConf> selectRewardAction)
    {
        SceneObject.Active = reward is not null;
        if (reward is null) return;
        select = () => selectRewardAction(reward);
        effectGo.Active = reward.blink == 1;
        awardItem.SetItemData(reward.bonusType, reward.bonusSn, reward.bonusAmount, 1, 1);
        nameText.Value = awardItem.ItemName;
    }

    public void SetSelect(bool isSelected) => selectedGo.Active = isSelected;

    protected override void OnAwake()
    {
        selectButton.Clicked += () => select?.Invoke();
        infoButton.Clicked += awardItem.ShowItemTip;
    }
}
