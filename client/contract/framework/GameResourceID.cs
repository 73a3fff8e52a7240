/*
 * Fixed numbers for kinds of resource, with gaps between them, so they cannot be walked as a
 * range.
 */
namespace Tessaroon.Client;

/// <summary>The kinds of resource.</summary>
public static class GameResourceID
{
    public const int GEM = 1;
    public const int FOOD = 2;
    public const int IRON = 3;
    public const int HUMAN = 4;
    public const int ORE = 6;
    public const int SERUM = 7;
    public const int Qorb = 9;
    public const int EXP = 101;
    public const int CHEST = 201;
}
