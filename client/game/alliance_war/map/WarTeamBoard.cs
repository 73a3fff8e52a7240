namespace Tessaroon.Client;

/// <summary>Shows whose camp is picked on the war map, and the team that defends it.</summary>
public sealed class WarTeamBoard : Component
{
    [Child("Hint")] private readonly Text hint = null!;
    [Child("Member")] private readonly SceneObject member = null!;
    [Child("Member/Image_Online")] private readonly Image Image_Online = null!;
    [Child("Member/Text_Name")] private readonly Text Text_Name = null!;
    [Child("Member/Power/Text")] private readonly Text Text_Power = null!;
    [Child("Member/Energy/Text")] private readonly Text Text_Energy = null!;
    [Child("Member/Rect_TeamEmpty")] private readonly SceneObject Rect_TeamEmpty = null!;
    [Child("Member/Heroes")] private readonly SceneObject heroes = null!;
    [Child("Member/Heroes")] private readonly AllianceWarMemberTeamItemScript1[] AllianceWarMemberTeamItems = null!;

    /// <param name="hintKey">What to say while nobody is picked.</param>
    public void Show(WarMemberInfo? picked, string hintKey)
    {
        hint.SceneObject.Active = picked is null;
        member.Active = picked is not null;
        hint.Value = GameText.Of(hintKey);
        if (picked is null) return;

        Image_Online.Sprite = picked.OnlineSprite;
        Text_Name.Value = picked.Name;
        Text_Power.Value = NumHelper.ToNumberString(picked.TeamPower);
        Text_Energy.Value = $"{picked.Energy}";
        var team = picked.WarHeroInfos;
        Rect_TeamEmpty.Active = team.Count == 0;
        heroes.Active = team.Count > 0;
        if (team.Count == 0) return;
        foreach (var (place, slot) in AllianceWarMemberTeamItems.Index()) slot.SetData(team.ElementAtOrDefault(place));
    }
}
