namespace Tessaroon.Client;

/// <summary>An attacker's row in a window of all attackers. A tap shows who it is.</summary>
public abstract class TitanRankingRow : Component
{
    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Text_Rank")] private readonly Text Text_Rank = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("ImageTrophiesLv")] private readonly Image ImageTrophiesLv = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Damage")] private readonly Text Text_Damage = null!;

    private Action? onItemClick;

    public void SetData(int index, AllianceTitanEvent attacker, Action? callback)
    {
        onItemClick = callback;
        Text_Rank.Value = $"{index + 1}";
        head.Show(attacker.MemberIconId, attacker.AvatarInfo, level: 0);
        CommonUtil.SetPlayerMedalImg(ImageTrophiesLv, CommonUtil.CalculateMedalLv(attacker.MemberTrophies));
        Text_Name.Value = ChatWords.Name(attacker.MemberName);
        Text_Damage.Value = AmountOf(attacker);
    }

    protected abstract string AmountOf(AllianceTitanEvent attacker);

    protected override void OnAwake() => GameButton_Item.Clicked += () => onItemClick?.Invoke();
}
