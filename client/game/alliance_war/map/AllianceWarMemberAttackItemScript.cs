namespace Tessaroon.Client;

/// <summary>The face of somebody who flies over a bridge to attack. The war map keeps a few and uses them again.</summary>
public sealed class AllianceWarMemberAttackItemScript : Component
{
    private const string Template = "Window_Alliance/AllianceWarMemberAttackItem";

    [Child("Body/Rect_Selsf")] private readonly SceneObject Rect_Selsf = null!;
    [Child("Body/Rect_Enemy")] private readonly SceneObject Rect_Enemy = null!;
    [Child("Body/Head")] private readonly PlayerHead head = null!;
    [Child("Body/Image_HeadTrophiesLv")] private readonly Image Image_HeadTrophiesLv = null!;
    [Child("Body/Text_Name")] private readonly Text Text_Name = null!;

    private Tween? flight;

    public bool IsFlying => SceneObject.Active;
    public long AttackerId { get; private set; }

    /// <summary>Runs when it has arrived, and not if it is taken off the map before.</summary>
    public Action? Landed { get; set; }

    public static AllianceWarMemberAttackItemScript GetAllianceWarMemberAttackItem(SceneObject parent)
    {
        var marker = CellTemplates.Add<AllianceWarMemberAttackItemScript>(Template, parent);
        marker.SceneObject.Bind(marker);
        marker.Hide();
        return marker;
    }

    public void SetData(WarButtleInfo side, WarMemberInfo member)
    {
        AttackerId = member.Id;
        Rect_Selsf.Active = side.CampType == CampType.Own;
        Rect_Enemy.Active = side.CampType == CampType.Enemy;
        head.Show(member.IconId, member.AvatarInfo, member.Level);
        CommonUtil.SetPlayerMedalImg(Image_HeadTrophiesLv, CommonUtil.CalculateMedalLv(member.Trophies));
        Text_Name.Value = member.Name;
    }

    public void BeganAttack(Vector2 from, IReadOnlyList<Vector2> path, float seconds, Action? landed)
    {
        Landed = landed;
        Transform.LocalPosition = from;
        Show();
        flight = Transform.MoveAlong(path, seconds).Then(() =>
        {
            Hide();
            EventHelper.Do(Landed);
        });
    }

    /// <summary>Ends a flight wherever it is, without a landing.</summary>
    public void Hide()
    {
        flight?.Kill();
        SceneObject.Active = false;
    }

    private void Show() => SceneObject.Active = true;
}
