namespace Tessaroon.Client;

/// <summary>The picture of one piece and its small movements, which leave the piece itself in its place.</summary>
internal sealed class TokenView
{
    [Child("Face")] private readonly Image face = null!;
    [Child("Face/Sign")] private readonly SceneObject signDisc = null!;
    [Child("Face/Sign/Element")] private readonly Image sign = null!;

    public TokenView(MatchItemHotProxy piece)
    {
        Piece = piece;
        piece.bindData = this;
        piece.SceneObject.Bind(this);
    }

    public MatchItemHotProxy Piece { get; }

    private Transform Face => face.Transform;

    public void Become(int cell, Tile tile)
    {
        SysModelHotProxy.Instance.AddItem((Piece, cell, tile));
        Settle();
        face.Sprite = FightKit.PictureOf(tile);
        Piece.baoshiObj!.Active = Piece.Level > 1;
        signDisc.Active = Board.IsColour(tile) && PlayerModel.Instance.ColorBlindnessSetting;
        if (signDisc.Active) sign.Sprite = FightKit.SignOf((int)tile);
    }

    /// <summary>Lights up and grows, just before it bursts.</summary>
    public void Swell(float seconds)
    {
        Settle();
        Face.ScaleTo(1.28f, seconds);
        Tweens.Value(Face, 0f, 0.7f, seconds, phase => face.Material = Material.Flash(phase));
    }

    public void Shrink(float seconds)
    {
        Settle();
        Face.ScaleTo(0, seconds).Eased(Ease.InBack);
        Face.TurnTo(180, seconds);
    }

    public void Appear(float seconds)
    {
        Face.Scale = default;
        Face.ScaleTo(1, seconds).Eased(Ease.OutBack, overshoot: 3);
    }

    public void Squash(float after = 0) => Wobble(0.22f, after, wave => Face.Scale = new(1 + (0.12f * wave), 1 - (0.14f * wave)));

    /// <summary>Leans twice in a direction; with none it only swells twice.</summary>
    public void Nudge(Vector2 by)
    {
        Settle();
        Wobble(0.4f, 0, wave =>
        {
            Face.LocalPosition = by * wave;
            Face.Scale = new(1 + (0.14f * wave));
        }).Repeat(2);
    }

    private Tween Wobble(float seconds, float after, Action<float> show) =>
        Tweens.Value(Face, 0f, MathF.PI, seconds, angle => show(MathF.Sin(angle))).Eased(Ease.Linear).After(after);

    private void Settle()
    {
        Tweens.Kill(Face);
        Face.Scale = Vector2.One;
        Face.Rotation = 0;
        Face.LocalPosition = default;
        face.Material = Material.Normal;
    }
}
