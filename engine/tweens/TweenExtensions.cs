namespace Tessaroon.Engine;

/// <summary>Tweens of transforms and graphics, each owned by what it changes and starting from the value that it finds.</summary>
public static class TweenExtensions
{
    extension(Transform transform)
    {
        public ValueTween<Vector2> MoveLocal(Vector2 to, float seconds) =>
            new(transform, () => transform.LocalPosition, value => transform.LocalPosition = value, to, seconds, Vector2.Lerp);

        public ValueTween<Vector2> MoveAnchored(Vector2 to, float seconds) =>
            new(transform, () => transform.AnchoredPosition, value => transform.AnchoredPosition = value, to, seconds, Vector2.Lerp);

        /// <summary>Moves along one axis and leaves the other to whoever else writes it.</summary>
        public ValueTween<float> MoveAnchored(Axis axis, float to, float seconds) => new(
            transform,
            () => transform.AnchoredPosition[(int)axis],
            value => transform.AnchoredPosition = transform.AnchoredPosition.WithElement((int)axis, value),
            to,
            seconds,
            float.Lerp);

        /// <summary>From where it stands through local points in straight lines, at one speed unless it is given an easing.</summary>
        public ValueTween<float> MoveAlong(IEnumerable<Vector2> points, float seconds)
        {
            Vector2[] corners = [default, .. points];
            var path = new Keyed<Vector2>();
            return new ValueTween<float>(transform, Begin, Walk, 1, seconds, float.Lerp).Eased(Ease.Linear);

            float Begin()
            {
                corners[0] = transform.LocalPosition;
                var walked = 0f;
                path = new([.. corners.Select((corner, i) =>
                    new CurveKey<Vector2>(walked += Vector2.Distance(corners[Math.Max(i - 1, 0)], corner), corner))]);
                return 0;
            }

            void Walk(float share)
            {
                if (path.KeyCount == 0) Begin();
                var (from, to, part) = path.Around(share * path.End);
                transform.LocalPosition = Vector2.Lerp(from, to, part);
            }
        }

        public ValueTween<Vector2> ScaleTo(Vector2 to, float seconds) =>
            new(transform, () => transform.Scale, value => transform.Scale = value, to, seconds, Vector2.Lerp);

        public ValueTween<Vector2> ScaleTo(float to, float seconds) => transform.ScaleTo(new Vector2(to), seconds);

        /// <summary>The degrees are taken as they stand: 720 are two whole turns.</summary>
        public ValueTween<float> TurnTo(float degrees, float seconds) =>
            new(transform, () => transform.Rotation, value => transform.Rotation = value, degrees, seconds, float.Lerp);
    }

    extension(Graphic graphic)
    {
        public ValueTween<float> FadeTo(float alpha, float seconds) =>
            new(graphic, () => graphic.Colour.A, value => graphic.Colour = graphic.Colour.WithAlpha(value), alpha, seconds, float.Lerp);
    }

    public static ValueTween<float> FadeTo(this CanvasGroup group, float alpha, float seconds) =>
        new(group, () => group.Alpha, value => group.Alpha = value, alpha, seconds, float.Lerp);
}
