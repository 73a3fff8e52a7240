/*
 * Passes on the values of Titan, so a result can be shown without reaching into it.
 */
namespace Tessaroon.Client;

public sealed partial class AllianceTitanResult
{
    public ConfMonster? ConfMonster => Titan.ConfMonster;
    public string TitanName => Titan.Name;
    public string Model => Titan.Model;
    /// <summary>
    /// The size is a percentage: 150 gives 1.5, and a missing configuration gives 1.
    /// </summary>
    public float ModelScale => (ConfMonster?.size ?? 100) / 100f;
    public Sprite? LabelSprite => Titan.LabelSprite;
    public TitanType Type => Titan.Type;
    public int Star => Titan.Star;
    public int MaxTitanHp => Titan.MaxHp;
}
