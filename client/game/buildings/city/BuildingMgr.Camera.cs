namespace Tessaroon.Client;

public sealed partial class BuildingMgr
{
    private const float GlideSpeed = 10;

    private HomeBuilding? nowBuild;

    /// <summary>The object that patches take for the camera.</summary>
    [Uncalled] public static SceneObject? MainCamera => EngineUtil.GetCamera(null, null);

    /// <param name="value">A building id, or a type for the highest building of it.</param>
    public void MoveToBuilding(object? value)
    {
        var record = value switch
        {
            eBuildingType type => HomeModel.Instance.GetMaxLevelBuilding(type),
            int id => HomeModel.Instance.GetBuildingByBId(id),
            _ => null,
        };
        if (record is null) Log.Error($"建筑建筑为空,value ={value}");
        else LookBuild(record, fromGuide: GuideManager.Instance.IsGuide);
    }

    /// <summary>Glides to a building and opens its ring there.</summary>
    /// <param name="fromGuide">Centres it both ways. Otherwise it is only brought clear of the bars at the top and the bottom.</param>
    public void LookBuild(HomeBuildingData record, bool fromGuide)
    {
        if (GetBuilding(record.buildingId) is not { } building) return;
        nowBuild = building;
        var target = Centring(building.mTransform);
        if (!fromGuide)
        {
            var height = Display.WorldToScreen(building.mTransform.WorldPosition).Y;
            var band = moveCtl.moveParam;
            target.Y = moveCtl.TargetTf.LocalPosition.Y + Math.Clamp(height, band.skipMoveBottom, band.SkipMoveTop) - height;
        }

        moveCtl.SkipMoveTo(target, LookBuildCallback, GlideSpeed);
    }

    public void LookBuildCallback()
    {
        if (nowBuild.IsAlive) buildingOperate.SetOperate(nowBuild);
    }

    /// <param name="value">A plot, and whether to glide.</param>
    public void MoveToGrid(object? value) => EventValue.Unpack<int, bool>(ApplicationCMD.MOVE_TO_GRID, value, (id, animate) =>
    {
        if (GetGrid(id) is { } plot) MoveCamera(Centring(plot.mTransform), animate, MoveToGridCallback);
    });

    public void MoveToGridCallback() => AdvanceGuide();

    /// <param name="value">x, y and z on the map, and whether to glide.</param>
    public void MoveToPos(object? value) => EventValue.Unpack<int, int, int, bool>(
        ApplicationCMD.MOVE_TO_POS, value,
        (x, y, _, animate) => MoveCamera(-new Vector2(x, y) * moveCtl.CurrentScale, animate, MoveToPosCallback));

    /// <summary>Left for a patch to fill.</summary>
    public void MoveToPosCallback() { }

    /// <summary>A press that cuts the glide short, be it a tap or a drag, gets no ring.</summary>
    private void ForgetGlide() => nowBuild = null;

    /// <summary>Where the map must lie for that place to be in the middle of the screen.</summary>
    private Vector2 Centring(Transform place) => viewRootTf.WorldToLocal(moveCtl.TargetTf.WorldPosition - place.WorldPosition);

    private void MoveCamera(Vector2 target, bool animate, Action arrived)
    {
        if (animate)
        {
            moveCtl.SkipMoveTo(target, arrived, GlideSpeed);
            return;
        }

        moveCtl.Point = target;
        moveCtl.UpdatePosition(false, false);
        arrived();
    }
}
