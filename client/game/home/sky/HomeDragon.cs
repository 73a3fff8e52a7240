using static Tessaroon.Config.GameConstants;

namespace Tessaroon.Client;

/// <summary>Lets the dragon pass over the city to the left.</summary>
public sealed class HomeDragon(SceneObject container)
    : SkyCrossing(container, -1, CITY_DRAGON_FLYING_SPEED.Value, CITY_DRAGON_FIRST_APPEAR_TIME.Value, CITY_DRAGON_INTERVAL_TIME.Value)
{
    /// <inheritdoc cref="Create"/>
    public void CreateDragon() => SetOff(GameUINames.HomeDragon);

    protected override void Create() => CreateDragon();

    protected override float SpeedOf(HomeRoleParam trial) => trial.dragonMoveSpeed;
}
