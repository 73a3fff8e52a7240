/*
 * Checks the groups of heroes that stand in the city and walk on request. The constructor waits
 * until a grown city is open and only then creates group 1, because the container of the figures
 * comes with the city. The tests steer groups by events that carry lists of numbers, and find the
 * figures in the container by group and index.
 */
namespace Tessaroon.Client.Tests;

public sealed class RoleTests : ShellTest
{
    private static readonly int[] StartHeroes = [1];

    private readonly SceneObject container;

    public RoleTests()
    {
        CityScenes.MakeUpGrownCity();
        ScreenManager.ShowScreen(ScreenType.HOME_SCREEN);
        Host.StepUntil(() => ScreenManager.IsOpen(ScreenType.HOME_SCREEN));
        Host.StepSeconds(0.2f);
        container = Stage.Find("RoleContainer")!;
        Raise(ApplicationCMD.CREATE_HOME_ROLE, StartHeroes);
    }

    [Fact]
    public void A_group_waits_walks_its_path_once_and_rests_at_the_end()
    {
        var basko = container.Find("HomeRole_Group_1_0")!;
        Host.StepSeconds(1);
        Assert.Equal(Point(1), basko.Transform.LocalPosition);

        Raise(ApplicationCMD.SET_HOME_ROLE_STATUS, [1, 2, 0, 0]);
        Assert.True(basko.Find("Walk/4")!.ActiveInHierarchy);
        // The second round begins at the end of the path: another request to walk must leave the
        // figure there and idle.
        for (var walk = 0; walk < 2; walk++)
        {
            Host.StepSeconds(5);
            Assert.Equal(Point(2), basko.Transform.LocalPosition);
            Assert.True(basko.Find("Idle/4")!.ActiveInHierarchy);
            Assert.False(basko.Find("Walk")!.Active);
            Raise(ApplicationCMD.SET_HOME_ROLE_STATUS, [1, 2, 0, 0]);
        }
    }

    [Fact]
    public void A_group_is_there_once_and_goes_on_request_or_with_the_city()
    {
        // Group 1 exists already and 77 adds nothing, so there are still three figures.
        Raise(ApplicationCMD.CREATE_HOME_ROLE, [1, 77]);
        Assert.Equal(3, container.Transform.Children.Length);
        Raise(ApplicationCMD.DESTORY_HOME_ROLE, StartHeroes);
        Assert.Equal(0, container.Transform.Children.Length);

        Raise(ApplicationCMD.CREATE_HOME_ROLE, StartHeroes);
        ScreenManager.HideScreen(ScreenType.HOME_SCREEN);
        Assert.Equal(0, container.Transform.Children.Length);
    }

    [Fact]
    public void A_hero_without_a_route_is_left_out_of_his_group()
    {
        // The route is changed in the table row itself before the group is created again. Only two
        // figures are left afterwards, so creating a group that exists replaces it.
        ConfHeroCityMove.Get(1)!.routePosDic[0] = 999;
        Raise(ApplicationCMD.CREATE_HOME_ROLE, StartHeroes);
        var roles = container.Transform.Children.ToArray().Select(role => role.SceneObject.Name);
        Assert.Equal(["HomeRole_Group_1_1", "HomeRole_Group_1_2"], roles);
        Assert.Contains("999", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_sign_opens_its_own_level_and_not_that_of_the_area_with_its_number()
    {
        _ = new HomeRoleSign(container.Transform, groupId: 1, [0, 0], levelId: 101);
        var sign = container.Find("HomeRole_SignGroup_1")!;
        // Calls the click handler directly, without a tap. Group 1 and level 101 differ, so a
        // mix-up of the two would show.
        sign.Get<HomeZombieSignComponent>()!.OnClick!(sign);
        Await(WindowType.Window_LevelInfo);
        Assert.Equal(101, Assert.IsType<Window_LevelInfoScript.Param>(WindowManager.GetWindow(WindowType.Window_LevelInfo)!.Data).LevelId);
    }

    [Fact]
    public void A_figure_that_is_made_anew_has_one_body_which_goes_with_it()
    {
        Raise(ApplicationCMD.DESTORY_HOME_ROLE, StartHeroes);
        var role = new HomeRole(container.Transform, ConfHeroPath.Get(1)!, "Basko", index: 0, scale: 0.5f, dir: 7, groupId: 1);
        // The status is set to walk before the new body is made, yet that body must stand at point
        // 1 and keep the scale of 0.5.
        role.SetRoleStatue(RoleStatus.Walk, 0, 0);

        role.CreateRole();
        Host.Step();

        var body = Assert.Single(container.Transform.Children.ToArray()).SceneObject;
        Assert.Equal(("HomeRole_Group_1_0", new Vector2(0.5f), Point(1)), (body.Name, body.Transform.Scale, body.Transform.LocalPosition));
        role.Dispose();
        Host.Step();
        Assert.Equal(0, container.Transform.Children.Length);
    }

    private static Vector2 Point(int sn) => new(ConfHeroPathPoint.Get(sn)!.posX, ConfHeroPathPoint.Get(sn)!.posY);

    private void Raise(string key, int[] values)
    {
        // The listeners get 0.1 seconds to act, so the tests can look as soon as this returns.
        NotificationManager.Instance.Notify(key, values);
        Host.StepSeconds(0.1f);
    }
}
