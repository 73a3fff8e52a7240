namespace Tessaroon.Client.Tests;

public sealed class AwardCellTests : WidgetTest
{
    private readonly SceneObject page;

    public AwardCellTests()
    {
        new MadeUpPlayer().LogIn();
        page = LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject;
    }

    [Theory]
    [InlineData(RootType.TROOP, 30_103)]
    [InlineData(RootType.Zombie, 50_003)]
    [InlineData(RootType.ExpItem, 20_014)]
    public void A_reward_of_a_mission_has_the_picture_of_its_kind_and_answers_a_tap(RootType kind, int id)
    {
        var drop = ConfNewDropTemplate.array[0];
        drop.rewardType = [(int)kind];
        drop.rewardId = [id];
        drop.rewardCount = [1];
        var cell = AwardForMission.GetAwardForMission(page);

        cell.Init(DropHelper.GetReqBaseDatas(drop.sn).Single(reward => reward.ListID == id));
        Hand.Tap(cell.SceneObject);

        Assert.Equal(RewardLook.Of(kind, id)!.Value.Icon!.Name, cell.Face.Image_Icon.Sprite?.Name);
        Assert.True(TipManager.Instance.Shown(TipsType.CommonTips) is not null || WindowManager.CurrentWindow != WindowNavigator.None);
    }

    [Theory]
    [InlineData(1.7f)]
    [InlineData(0.8f)]
    [InlineData(0.5f)]
    public void A_long_count_stays_within_the_picture(float scale)
    {
        var cell = AwardItemScript1.Create(page);
        cell.SetItemData((int)RootType.RESOURCE, ResourceIds.Bread, 22_800, scale);

        var count = cell.Rect_Num.SceneObject.GetBelow<Text>()!;
        var room = count.Transform.BoundsIn(cell.Face.Transform);
        Assert.Equal(TextOverflow.Shrink, count.Overflow);
        Assert.InRange(room.Min.X, cell.Face.Transform.Rect.Min.X, room.Max.X);
        Assert.InRange(room.Max.X, room.Min.X, cell.Face.Transform.Rect.Max.X);
    }

    [Fact]
    public void Gems_of_the_shop_lie_in_a_heap_and_an_artifact_has_the_frame_of_a_card()
    {
        var cell = AwardItemScript1.Create(page);
        cell.SetItemData((int)RootType.RESOURCE, 1, 50, isSpecialToken: true);
        Assert.Equal("icon_resource_gem_002", cell.Face.Image_Icon.Sprite?.Name);

        var artifact = ConfArtifacts.array[0];
        var element = ConfRelation.Get(artifact.relation)!;
        element.cardFrameImage = ConfRelation.array.First(other => other != element).cardFrameImage;
        cell.SetItemData((int)RootType.ARTIFACT, artifact.sn, 1);
        Assert.Contains(cell.SceneObject.GetAllBelow<Image>(), image => image.Sprite?.Name == element.cardFrameImage);
    }
}
