namespace Tessaroon.Engine;

/// <summary>What a <see cref="Material"/> does to the colours of a graphic.</summary>
public enum Look
{
    Normal,

    /// <summary>Picture and tint lose their colour.</summary>
    Grey,

    /// <summary>The picture loses its colour and is then tinted.</summary>
    GreyTinted,

    /// <summary>Blends towards one flat colour, keeping the outline.</summary>
    Fill,

    Bright,

    /// <summary>Adds light to what lies behind.</summary>
    Additive,
}
