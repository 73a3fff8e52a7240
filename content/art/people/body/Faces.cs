namespace Tessaroon.Art;

/// <summary>
/// Outlines of the head in three-quarter view, looking right. All share the upper skull, so that hair and hats fit:
/// x -49 to 49, crown at -47, eyes at 5, nose at 17, mouth at 31, chin near 47.
/// </summary>
public static class Faces
{
    private const string Skull = "C-47,-34 -28,-47 -2,-47 C26,-48 46,-32 47,-8 C47,0 ";

    public const string
        Round = "M-49,-10 " + Skull + "51,6 50,16 C49,35 34,47 12,47 C-14,47 -36,40 -45,20 C-49,8 -50,-2 -49,-10Z",
        Square = "M-49,-10 " + Skull + "49,8 49,18 C50,32 48,42 38,48 C28,53 0,53 -10,50 C-28,45 -42,34 -46,18 C-49,8 -50,-2 -49,-10Z",
        Heart = "M-49,-10 " + Skull + "50,8 48,18 C45,34 32,46 20,49 C14,50 8,48 0,45 C-20,38 -38,31 -45,16 C-49,6 -50,-2 -49,-10Z",
        Long = "M-49,-10 " + Skull + "49,10 47,22 C45,42 36,58 18,58 C-2,58 -30,46 -42,24 C-48,10 -50,-2 -49,-10Z",
        Jowly = "M-49,-10 " + Skull + "55,8 56,22 C56,42 38,51 12,51 C-18,51 -46,46 -52,24 C-54,10 -50,-2 -49,-10Z";
}
