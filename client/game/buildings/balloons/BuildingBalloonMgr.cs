namespace Tessaroon.Client;

/// <summary>The balloons of one owner, at most one of a kind. Each check lets its balloon exist while there is cause.</summary>
public sealed class BuildingBalloonMgr(Transform mTransform)
{
    private const string GemIcon = "icon_resource_gem";
    private const float RefuelSeconds = 1.5f;

    private static readonly Vector2 Overhead = new(0, 0.82f), OverTower = new(-0.1f, 0.9f), OverCollege = new(0, 1.3f);
    private static readonly Vector2 BesidePlane = new(0.5f, 0.4f);

    public HomeBuildingData? buildingData;

    private readonly Dictionary<BalloonType, BuildingBalloon> balloonDic = [];
    private SceneObject? gasEffect;

    public static string GetResIcon(eBuildingType type)
    {
        var harvest = ConfBuilding.array.Where(row => row.buildingClass == (int)type).Max(row => (int?)Abilities.Harvest(row));
        return harvest switch
        {
            ResourceIds.Iron => "icon_resource_iron",
            ResourceIds.People => "icon_resource_human",
            _ => "icon_resource_food",
        };
    }

    public BuildingBalloon? GetBalloon(BalloonType type) => balloonDic.GetValueOrDefault(type);

    public BuildingBalloon? GetGasBall() => GetBalloon(BalloonType.Gasonline);

    public void CheckHarvest() => Raise(BalloonType.ResHarvest, buildingData is { level: > 0, IsHarvest: true })
        ?.SetData(buildingData, BalloonType.ResHarvest, IconType.Token, GetResIcon(buildingData!.buildingType), mTransform, Overhead);

    public void CheckTrain(int bId) => CheckWorkshop(BalloonType.Training, bId, "Ui_building_btn_training_collect");

    public void CheckArtifactFurnace(int bId) => CheckWorkshop(BalloonType.ArtifactFurnace, bId, "Ui_building_btn_artifact_collect");

    public void CheckForge(int bId) => Raise(BalloonType.Forge, BuildingTipModel.Instance.IsBalloon(bId))
        ?.SetData(buildingData, BalloonType.Forge, IconType.Item, CraftModel.Instance.GetCraftItemIcon(bId), mTransform, Overhead);

    public void CheckWatchtower() =>
        Raise(BalloonType.WatchtowerHarvest, WatchtowerModel.Instance is { WatchtowerValid: true, IsHarvest: true })?.SetData(
            buildingData, BalloonType.WatchtowerHarvest, IconType.BattleUI, "battle_frame_top_loot_resources", mTransform, OverTower);

    public void CheckVip()
    {
        if (Raise(BalloonType.Vip, ShopModel.Instance.IsVipReceive) is { } balloon) ShowGems(balloon);
    }

    /// <summary>Gold when heroes are back from an errand, plain when one could be started.</summary>
    public void CheckMagic()
    {
        if (!TalentModel.Instance.IsOpen()) return;
        var canFetch = false;
        var canDispatch = false;
        var underWay = 0;
        foreach (var task in DispatchModel.Instance.TaskList)
        {
            canFetch = canFetch || task.CanFetch();
            canDispatch = canDispatch || task.CanDispatch();
            if (task.TaskState == DispatchTask.State.Doing) underWay++;
        }

        var calls = canFetch || (canDispatch && underWay < DispatchModel.Instance.GetShowTaskCount());
        Raise(BalloonType.College, calls && ApplicationModel.Instance.Is_HeroDispatch_Open)
            ?.SetData(null, BalloonType.College, IconType.BuildingFunction, "Ui_building_btn_send_86", mTransform, OverCollege);
        GetBalloon(BalloonType.College)?.SetDispatchBgImage(!canFetch);
    }

    public void CheckGasonline()
    {
        if (Raise(BalloonType.Gasonline, true) is not { } balloon) return;
        balloon.SceneObject.Name = "SchoolBusGas";
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>("effect_gas", AssetType.ParticleForUI, KeepEffect, owner: balloon);
        balloon.SetData(null, BalloonType.Gasonline, IconType.Token, "icon_token_gas", mTransform, default, Refuel);

        void KeepEffect(LoadAssetItem loaded)
        {
            gasEffect = (loaded.Obj as SceneObject)?.Copy(balloon.Transform);
            if (gasEffect is null) return;
            gasEffect.Transform.Scale = new(300);
            gasEffect.Transform.LocalPosition = new(-30, 0);
            gasEffect.Active = false;
        }
    }

    /// <summary>Puts a fading balloon with the amount in the place of the one that was emptied.</summary>
    public void SetHarvestAnimation(long value)
    {
        if (Raise(BalloonType.ResHarvestAnimation, true) is not { } balloon) return;
        if (buildingData is { buildingType: var type })
        {
            balloon.SetText(value);
            balloon.SetBalloonAnimInfo(AnimCallback);
            balloon.SetData(buildingData, BalloonType.ResHarvestAnimation, IconType.Token, GetResIcon(type), mTransform, Overhead);
            DestroyPao(BalloonType.ResHarvest);
        }
        else
        {
            balloon.SetBalloonAnimInfo(AnimCallback);
            ShowGems(balloon);
            DestroyPao(BalloonType.Vip);
        }
    }

    public void AnimCallback() => DestroyPao(BalloonType.ResHarvestAnimation);

    public void DestroyPao(BalloonType type)
    {
        if (balloonDic.Remove(type, out var balloon)) balloon.Dispose();
    }

    public void Dispose()
    {
        foreach (var balloon in balloonDic.Values) balloon.Dispose();
        balloonDic.Clear();
        buildingData = null;
    }

    private static void RepairBus()
    {
        if (Stage.Find("SchoolBus")?.Get<Image>() is not { } bus) return;
        bus.SetSprite(IconType.BuildingIcon, "building_bus_new");
        bus.SetNativeSize();
    }

    /// <summary>Answers a balloon only when it has just been made, for the caller to fill.</summary>
    private BuildingBalloon? Raise(BalloonType type, bool isWanted)
    {
        if (!isWanted) DestroyPao(type);
        else if (!GetBalloon(type).IsAlive && BuildingBalloon.Create() is { } made) return balloonDic[type] = made;
        return null;
    }

    private void CheckWorkshop(BalloonType type, int bId, string icon) => Raise(type, BuildingTipModel.Instance.IsBalloon(bId))
        ?.SetData(buildingData, type, IconType.BuildingFunction, icon, mTransform, Overhead);

    private void ShowGems(BuildingBalloon balloon)
    {
        balloon.SetData(null, BalloonType.Vip, IconType.Token, GemIcon, mTransform, BesidePlane);
        balloon.SetVipBgImage();
    }

    private void Refuel()
    {
        if (gasEffect is not { Active: false }) return;
        GetGasBall()?.MakeClear();
        gasEffect.Active = true;
        RunTimer.Instance.CallLater(RefuelSeconds, RepairBus);
    }
}
