namespace Tessaroon.Client;

public sealed partial class ScreenHome
{
    [Child(Near + "Near_Bg/SchoolBus")] private readonly Image schoolImage = null!;

    public void CreateHomeRole(object? value) =>
        EventValue.Unpack<int[]>(ApplicationCMD.CREATE_HOME_ROLE, value, groups => Array.ForEach(groups, homeRoleMgr.CreateRole));

    public void SetHomeRoleStatus(object? value) => EventValue.Unpack<int[]>(ApplicationCMD.SET_HOME_ROLE_STATUS, value, numbers =>
    {
        if (numbers is [var key, var status, var index, var dir, ..]) homeRoleMgr.SetRoleStatus(key, status, index, dir);
    });

    public void DestoryHomeRole(object? value) =>
        EventValue.Unpack<int[]>(ApplicationCMD.DESTORY_HOME_ROLE, value, groups => Array.ForEach(groups, homeRoleMgr.DestoryHomeRole));

    /// <summary>The listeners are methods of this screen, so they end with it.</summary>
    private void ListenToGuide()
    {
        var events = NotificationManager.Instance;
        events.Add(ApplicationCMD.CREATE_HOME_ROLE, CreateHomeRole);
        events.Add(ApplicationCMD.SET_HOME_ROLE_STATUS, SetHomeRoleStatus);
        events.Add(ApplicationCMD.DESTORY_HOME_ROLE, DestoryHomeRole);
        events.Add(ApplicationCMD.FORCE_GUIDE_COMPLETE, CompleteTour);
    }

    /// <summary>Whoever skips the tour has not come back to this screen after the repair.</summary>
    private void CompleteTour()
    {
        ShowService();
        SetSchoolBus(isBroken: false);
    }

    private void SetSchoolBus(bool isBroken)
    {
        var name = isBroken ? "building_bus_broken" : "building_bus_new";
        schoolImage.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.BuildingIcon, name) ?? Sprite.Missing(name);
        schoolImage.SetNativeSize();
    }
}
