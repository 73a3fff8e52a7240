/*
 * Shows the tiles of a fight as moving tokens and tells when the next thing may happen. Swap and
 * Arm show a move at once and take the board; for each step of a chain, Burst then Refill play a
 * Clearing, and Release gives the board back. Every motion that others must wait for pushes
 * movingUntil forward, and the coroutines and IsResting compare it with the clock. The tokens
 * array, indexed by cell, must match what lies on the screen, so tokens change cells through Put.
 */
using System.Collections;

namespace Tessaroon.Client;

/// <summary>The board on the screen. Its 35 pieces are used again and again: one that has burst drops in from above.</summary>
internal sealed class BoardView
{
    private const float CellSize = 138, SwapSeconds = 0.13f, SwellSeconds = 0.11f;

    [Child("Tokens")] private readonly MatchItemHotProxy[] pieces = null!;
    [Child("Cells")] private readonly Transform cells = null!;
    [Child("Chosen")] private readonly Transform chosenMark = null!;
    [Child("Lit")] private readonly Image lit = null!;
    [Child("Shade")] private readonly Image shade = null!;
    [Child("Touch")] private readonly BoardTouch touch = null!;

    private readonly TokenView[] tokens = new TokenView[Cells.All];
    private readonly MatchEffectManager effects;
    /// <summary>
    /// The clock time at which the motions begun so far are over.
    /// </summary>
    private float movingUntil;
    /// <summary>
    /// True from the start, so the board does not count as resting before Deal has released it.
    /// </summary>
    private bool isTaken = true;

    public BoardView(SceneObject root, Tile[] tiles, MatchEffectManager effects)
    {
        root.Bind(this);
        this.effects = effects;
        SysModelHotProxy.Instance.InitCellList();
        for (var cell = 0; cell < Cells.All; cell++)
        {
            tokens[cell] = new(pieces[cell]);
            tokens[cell].Become(cell, tiles[cell]);
            // Parks each piece a whole board height above its cell, out of which Deal lets it
            // drop.
            pieces[cell].Transform.LocalPosition = Spot(cell - Cells.All);
        }
    }

    public BoardTouch Touch => touch;

    /// <summary>The tokens lie as they do in the fight, and no move waits to be shown.</summary>
    public bool IsResting => !isTaken && Time.Now >= movingUntil;

    /// <summary>The first token of a swap by two taps.</summary>
    public int? Chosen
    {
        get;
        set
        {
            field = value;
            chosenMark.SceneObject.Active = value is not null;
            if (value is { } cell) chosenMark.LocalPosition = Spot(cell);
        }
    }

    /// <summary>The rim shines while it is the player's move.</summary>
    public bool IsLit { get; set => Fade(lit, ref field, value, 1); }

    public bool IsShaded { get; set => Fade(shade, ref field, value, 0.4f); }

    public SceneObject CellAt(int cell) => cells.Children[cell].SceneObject;

    public Vector2 PointOf(int cell) => cells.LocalToWorld(Spot(cell));

    public void Press(int cell) => tokens[cell].Squash();

    /// <summary>Shows a move at once, even if its turn has not come. The board takes no other until <see cref="Release"/>.</summary>
    public void Swap(int from, int to)
    {
        // Both are read before Put overwrites their places; from then on the array has the swapped
        // order, though the pieces are still sliding.
        var (first, second) = (tokens[from], tokens[to]);
        Put(first, to);
        Put(second, from);
        Slide(first, to);
        Slide(second, from);
        FightSound.Swap.Play();
        Take(SwapSeconds);
    }

    /// <summary>The same for a tapped Line or Cross.</summary>
    public void Arm(int cell)
    {
        tokens[cell].Swell(SwapSeconds);
        // Nothing slides here, so Burst may start at once, but the board stays taken until
        // Release.
        Take(0);
    }

    public void Release() => isTaken = false;

    public void SwingBack(int from, int to)
    {
        // The tokens array is left alone, because each token goes over and back and ends in its
        // old cell. The two ways take 0.26 seconds, and movingUntil adds 0.02 to that.
        Chosen = null;
        Slide(tokens[from], to).Repeat(2, yoyo: true);
        Slide(tokens[to], from).Repeat(2, yoyo: true);
        FightSound.SwingBack.Play();
        movingUntil = Time.Now + (2 * SwapSeconds) + 0.02f;
    }

    /// <param name="lines">What a swap would bring into lines.</param>
    public void Hint(FightInput move, Cells lines)
    {
        if (move.Type == FightInputType.Tap)
        {
            tokens[move.First].Nudge(default);
            return;
        }

        tokens[move.First].Nudge((Spot(move.Second) - Spot(move.First)) * 0.3f);
        // The first token is already nudged towards its neighbour, and the second stays still, so
        // both are left out.
        foreach (var cell in lines - Cells.Of(move.First) - Cells.Of(move.Second)) tokens[cell].Nudge(default);
    }

    /// <summary>Lets a whole board drop in, column after column.</summary>
    public IEnumerator Deal(Tile[] tiles)
    {
        for (var cell = 0; cell < Cells.All; cell++)
        {
            var token = tokens[cell];
            token.Become(cell, tiles[cell]);
            // Columns further right fall longer: 0.3 seconds in column 0, 0.39 in column 3.
            Drop(token, cell - Cells.All, cell, 0.3f + (0.03f * (cell % Cells.Columns)));
        }

        yield return Wait.Until(() => Time.Now >= movingUntil);
        Release();
    }

    public IEnumerator TurnOver(Tile[] tiles)
    {
        FightSound.Shuffle.Play();
        for (var cell = 0; cell < Cells.All; cell++) tokens[cell].Shrink(0.45f);
        // Slightly longer than the shrinking, so that Deal changes the tiles only when the old
        // ones are gone.
        yield return Wait.Seconds(0.5f);
        yield return Deal(tiles);
    }

    /// <summary>The first half of a step of a chain, up to the moment in which its tokens burst.</summary>
    public IEnumerator Burst(Clearing clearing, int step)
    {
        while (Time.Now < movingUntil) yield return Wait.NextFrame;
        var hasBlast = false;
        foreach (var cell in clearing.Cells)
        {
            tokens[cell].Swell(SwellSeconds);
            // Only tiles that are no colour send beams: each one along its row, and a Cross along
            // its column as well.
            if (Board.IsColour(clearing.Before[cell])) continue;
            hasBlast = true;
            effects.Beam(PointOf(cell) with { X = cells.WorldPosition.X }, Cells.Columns * CellSize, degrees: 0);
            if (clearing.Before[cell] != Tile.Cross) continue;
            effects.Beam(PointOf(cell) with { Y = cells.WorldPosition.Y }, Cells.Rows * CellSize, degrees: 90);
        }

        (hasBlast ? FightSound.Blast : (FightSound)Math.Min((int)FightSound.FirstMatch + step - 1, (int)FightSound.HighestMatch)).Play();
        if (step > 1) effects.Chain(step);
        yield return Wait.Seconds(hasBlast ? 2 * SwellSeconds : SwellSeconds);
        // The tokens stay in the array after this, for Refill to use again.
        foreach (var cell in clearing.Cells) effects.Pop(PointOf(cell), FightKit.ColourOf((int)clearing.Before[cell]));
    }

    /// <summary>The second half: Lines and Crosses appear, the rest falls, and new tokens follow.</summary>
    public IEnumerator Refill(Clearing clearing)
    {
        var gaps = clearing.Cells;
        foreach (var (cell, tile) in clearing.Made)
        {
            // A cell with a new special tile is no gap: its token stays in use, and may still fall
            // if there are gaps below it.
            gaps -= Cells.Of(cell);
            tokens[cell].Become(cell, tile);
            tokens[cell].Appear(0.3f);
            FightSound.Special.Play();
        }

        for (var column = 0; column < Cells.Columns; column++) Refill(column, gaps, clearing.After);
        while (Time.Now < movingUntil) yield return Wait.NextFrame;
    }

    // Cells below 0 lie above the board.
    private static Vector2 Spot(int cell)
    {
        // Rounds down, not towards zero, so that cells above the board get negative rows. With 7
        // columns, cell -1 is row -1, column 6.
        var row = (int)MathF.Floor(cell / (float)Cells.Columns);
        // The middle of the board is the origin and Y points up: with 7 columns and 5 rows, cell 0
        // lies at (-414, 276).
        return new Vector2(cell - (row * Cells.Columns) - ((Cells.Columns - 1) / 2f), ((Cells.Rows - 1) / 2f) - row) * CellSize;
    }

    private static Tween Slide(TokenView token, int cell)
    {
        var piece = token.Piece.Transform;
        Tweens.Kill(piece);
        return piece.MoveLocal(Spot(cell), SwapSeconds).Eased(Ease.Smooth);
    }

    private static void Fade(Image image, ref bool state, bool isOn, float alpha)
    {
        // Setting the same value again does not restart the fade.
        if (state == isOn) return;
        state = isOn;
        Tweens.Kill(image);
        image.FadeTo(isOn ? alpha : 0, 0.15f);
    }

    private void Put(TokenView token, int cell)
    {
        tokens[cell] = token;

        // Patches look for the pieces there.
        var piece = token.Piece;
        // Type and level are read now, so a token must Become its new tile before it is put.
        SysModelHotProxy.Instance.SaveItem(cell % Cells.Columns, cell / Cells.Columns, piece._Type, piece.Level, piece);
    }

    private void Take(float seconds)
    {
        Chosen = null;
        isTaken = true;
        movingUntil = Time.Now + seconds;
    }

    private void Refill(int column, Cells gaps, Tile[] after)
    {
        List<TokenView> burst = [];
        // Goes from the bottom up, so that a falling token only overwrites a cell whose own token
        // has already been collected or moved. With 7 columns, 5 rows and gaps at 21 and 7, the
        // token of 14 falls to 21 and that of 0 to 14; the two burst ones become the new tokens of
        // 0 and 7.
        for (var cell = column + Cells.All - Cells.Columns; cell >= 0; cell -= Cells.Columns)
        {
            if (gaps.Has(cell)) burst.Add(tokens[cell]);
            else if (burst.Count > 0) Fall(tokens[cell], cell + (burst.Count * Cells.Columns));
        }

        foreach (var (row, token) in burst.Index())
        {
            var cell = column + (row * Cells.Columns);
            token.Become(cell, after[cell]);
            Fall(token, cell);
        }

        // The count is read at each call: for a token that stays it is the gaps below it, so it
        // starts from its old cell; for new ones it is all gaps of the column, so they start above
        // the board.
        void Fall(TokenView token, int to) => Drop(token, to - (burst.Count * Cells.Columns), to, 0.17f + (0.04f * burst.Count));
    }

    /// <summary>
    /// Moves movingUntil only to a later time, so that waiting covers the longest of many falls
    /// begun together.
    /// </summary>
    private void Drop(TokenView token, int from, int to, float seconds)
    {
        Put(token, to);
        Tweens.Kill(token.Piece.Transform);
        token.Piece.Transform.LocalPosition = Spot(from);
        token.Piece.StartMoveAnim(Spot(from).X, Spot(from).Y, Spot(to).Y, seconds);
        if (token.Piece.Level == 1) token.Squash(after: seconds * 0.7f);

        // The fall begins with the next frame.
        movingUntil = Math.Max(movingUntil, Time.Now + Time.Delta + seconds);
    }
}
