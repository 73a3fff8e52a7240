namespace Tessaroon.Client;

public static partial class GameUtility
{
    public const int GroupCenterNums = 4;

    private static readonly HostValues Values = new();

    public static Dictionary<string, SceneObject> effectDict
    {
        get => Values.Get<Dictionary<string, SceneObject>?>(null) ?? (effectDict = []);
        private set => Values.Set(value);
    }

    /// <summary>A fan around 0, in pairs from the middle outwards. With an odd count the middle itself comes last.</summary>
    public static float[] GetAngleArrayByParm(int nums, int divideangle)
    {
        var angles = new float[nums];
        var innermost = nums % 2 == 1 ? divideangle : divideangle / 2;
        for (var pair = 0; pair < nums / 2; pair++)
        {
            angles[2 * pair] = innermost + pair * divideangle;
            angles[2 * pair + 1] = -angles[2 * pair];
        }

        return angles;
    }

    /// <summary>Searches among bodies that collide. The stage is flat and has none.</summary>
    public static List<Transform> getObjsByDisClrcle(Transform searcher, string targetName, float dis) => [];

    /// <inheritdoc cref="getObjsByDisClrcle"/>
    public static List<Transform> getObjsByDisAndAngle(Transform searcher, string targetName, float dis, float angle) => [];

    public static Transform? getMinTransform(Transform src, List<Transform> searcher) => searcher.MinBy(other => Distance(src, other));

    /// <summary>
    /// Sorts the list, nearest first, and gives the middle of the nearest few; of an empty list, the place of the source.
    /// </summary>
    public static Vector2 getCircleCenter(Transform src, List<Transform> searcher)
    {
        searcher.Sort((one, other) => Distance(src, one).CompareTo(Distance(src, other)));
        var nearest = searcher.Take(GroupCenterNums).DefaultIfEmpty(src).Select(other => other.WorldPosition).ToList();
        return nearest.Aggregate(Vector2.Add) / nearest.Count;
    }

    public static void SetLayer(SceneObject go, int layer)
    {
        go.Layer = layer;
        foreach (var child in go.Transform.Children) SetLayer(child.SceneObject, layer);
    }

    public static void TransformInitialize(Transform transform)
    {
        transform.LocalPosition = Vector2.Zero;
        transform.Rotation = 0;
        transform.Scale = Vector2.One;
    }

    public static void TransformChangeParent(Transform son, Transform? parent)
    {
        var position = son.LocalPosition;
        son.SetParent(parent);
        son.LocalPosition = position;
    }

    public static void AutoEffectSize(SceneObject effectObj) { }

    private static float Distance(Transform one, Transform other) => Vector2.Distance(one.WorldPosition, other.WorldPosition);
}
