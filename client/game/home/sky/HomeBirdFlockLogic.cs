using static Tessaroon.Config.GameConstants;

namespace Tessaroon.Client;

/// <summary>Lets one of two flocks after the other cross the city to the right.</summary>
public sealed class HomeBirdFlockLogic(SceneObject container)
    : SkyCrossing(container, 1, CITY_BIRDS_FLYING_SPEED.Value, CITY_BIRDS_FIRST_APPEAR_TIME.Value, CITY_BIRDS_INTERVAL_TIME.Value)
{
    /// <inheritdoc cref="Create"/>
    public void CreateBirdFlock()
    {
        if (SetOff($"{GameUINames.HomeBirdFlock}{Random.Shared.Next(1, 3)}") is not { } flock) return;
        foreach (var bird in flock.Transform.Children) bird.SceneObject.Add<HomeBird>();
    }

    protected override void Create() => CreateBirdFlock();

    protected override float SpeedOf(HomeRoleParam trial) => trial.birdMoveSpeed;
}
