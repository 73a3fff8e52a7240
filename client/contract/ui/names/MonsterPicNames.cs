/*
 * Holds picture names whose last letter tells apart the variants of one monster. Not every monster
 * has every letter: goblin has b and y, icewolf has b, g, p and r. As constants they are compiled
 * into the assemblies that use them, so a changed value reaches those only when they are built
 * again.
 */
namespace Tessaroon.Client;

/// <summary>The names of the pictures of monsters.</summary>
public static class MonsterPicNames
{
    public const string monster_boss_shu_r = nameof(monster_boss_shu_r);
    public const string monster_boss_shu_y = nameof(monster_boss_shu_y);
    public const string monster_fish_b = nameof(monster_fish_b);
    public const string monster_fish_g = nameof(monster_fish_g);
    public const string monster_goblin_b = nameof(monster_goblin_b);
    public const string monster_goblin_y = nameof(monster_goblin_y);
    public const string monster_icewolf_b = nameof(monster_icewolf_b);
    public const string monster_icewolf_g = nameof(monster_icewolf_g);
    public const string monster_icewolf_p = nameof(monster_icewolf_p);
    public const string monster_icewolf_r = nameof(monster_icewolf_r);
    public const string monster_shu_p = nameof(monster_shu_p);
    public const string monster_shu_r = nameof(monster_shu_r);
    public const string monster_shu_y = nameof(monster_shu_y);
    public const string monster_wolf_g = nameof(monster_wolf_g);
}
