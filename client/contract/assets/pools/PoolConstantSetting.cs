namespace Tessaroon.Client;

/// <summary>The names of the usual pools.</summary>
public sealed class PoolConstantSetting : Singleton<PoolConstantSetting>
{
    public string audioPoolName { get; } = "AudioPool";
    public string effectPoolName { get; } = "EffectPool";
    public string enemyPoolName { get; } = "EnemyPool";
    public string myHeroPoolName { get; } = "MyHeroPool";
}
