namespace Tessaroon.Rows;

/// <summary>What the first tutorial lets the player have. The client shows it step by step, and the server gives it at the end.</summary>
public static class TutorialGifts
{
    /// <summary>What lies ready at the farm.</summary>
    public const int Bread = 100;

    /// <summary>The first formula of the Training Camp, and the first of the Forge.</summary>
    public const int Formula = 1;

    /// <summary>Where the first hero from the Training Camp stands in the team.</summary>
    public const int GormsPlace = 4;
}
