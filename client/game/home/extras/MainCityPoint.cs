namespace Tessaroon.Client;

/// <summary>A stop on a line of progress: passed, current or still closed, with the dots that lead on from it.</summary>
public sealed class MainCityPoint : Component
{
    private const float CurrentScale = 1.25f;

    [Child("Dots")] private readonly Transform miniPoint = null!;
    [Child("Closed")] private readonly Transform closeBtn = null!;
    [Child("Open")] private readonly Transform openBtn = null!;

    private List<Image> miniPointList = [];

    [Uncalled]
    public void onUpdate(int index, int curLevel, int maxLevel)
    {
        openBtn.Scale = new(index == curLevel ? CurrentScale : 1);
        openBtn.SceneObject.Active = index <= curLevel;
        closeBtn.SceneObject.Active = index > curLevel;
        foreach (var dot in miniPointList) dot.SetSprite(IconType.WorldMap, index < curLevel ? "UI_mission_005" : "UI_mission_004");
    }

    protected override void OnAwake() => miniPointList = miniPoint.SceneObject.GetAllBelow<Image>();
}
