namespace Tessaroon.Client;

/// <summary>An attacker's row in a window of all attackers. A tap shows who it is.</summary>
public abstract class TitanRankingRow : Component
{
    [Child(".")] private readonly GameButton itemButton = null!;
    [Child("Text_Rank")] private readonly Text rankText = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("ImageTrophiesLv")] private readonly Image medalImage = null!;
    [Child("Text_Name")] private readonly Text nameText = null!;
    [Child("Text_Damage")] private readonly Text damageText = null!;

    private Action? onItemClick;

    public void SetData(int index, AllianceTitanEvent attacker, Action? callback)
    {
        onItemClick = callback;
        rankText.Value = $"{index + 1}";
        head.Show(attacker.MemberIconId, attacker.AvatarInfo, level: 0);
        CommonUtil.SetPlayerMedalImg(medalImage, CommonUtil.CalculateMedalLv(attacker.MemberTrophies));
        nameText.Value = ChatWords.Name(attacker.MemberName);
        damageText.Value = AmountOf(attacker);
    }

    protected abstract string AmountOf(AllianceTitanEvent attacker);

    protected override void OnAwake() => itemButton.Clicked += () => onItemClick?.Invoke();
}
