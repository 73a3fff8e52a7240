namespace Tessaroon.Client;

/// <summary>One award cell on its way along a curve, in real time.</summary>
public sealed class CommonFlyItem : Component
{
    private const int Steps = 30;
    private const float Gap = 0.1f;

    private Vector2 control;
    private float departure;
    private int step;
    private Action? landed;

    public Vector2 StartPos { get; private set; }
    public Vector2 EndPos { get; private set; }

    private AwardItemScript1 Cell => field ??= SceneObject.GetBelow<AwardItemScript1>(inactiveToo: true)!;

    public static SceneObject Get()
    {
        if (!CommonFlyManager.Instance.Landed.TryPop(out var item) || !item.IsAlive)
        {
            var layer = LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject;
            var container = layer.Find("ScreenContainer/ResourceHarveContainer") ?? layer;
            item = UIHelper.AddChild(container, CellTemplates.Load("Window_Tarot/CommonFlytItem"));
        }

        item.Active = true;
        return item;
    }

    public static void Pool(SceneObject obj)
    {
        if (!obj.IsAlive) return;
        obj.Active = false;
        CommonFlyManager.Instance.Landed.Push(obj);
    }

    [Uncalled]
    public void SetData(Vector2 startPos, Vector2 endPos, int type, int id, long num, int index, Action? totalCallback)
    {
        StartPos = startPos;
        EndPos = endPos;
        landed = totalCallback;
        step = 0;
        control = startPos + new Vector2(4 * Random.Shared.NextSingle() - 2, 1);
        departure = Time.Real + index * Gap;
        Cell.SetItemData(type, id, num, 0.8f, 1);
    }

    protected override void OnLateFrame()
    {
        if (step > Steps)
        {
            var callback = landed;
            landed = null;
            CommonFlyManager.Instance.Remove(SceneObject);
            callback.Raise();
            return;
        }

        var share = (float)step / Steps;
        Transform.WorldPosition = Vector2.Lerp(Vector2.Lerp(StartPos, control, share), Vector2.Lerp(control, EndPos, share), share);
        Cell.SceneObject.Active = Time.Real >= departure;
        if (Cell.SceneObject.Active) step += Math.Max(1, (int)(Time.UnscaledDelta / Time.FixedStep));
    }
}
