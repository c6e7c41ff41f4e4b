namespace Lumaren.Game;

/// <summary>The clinic on a winter evening, with the nurse waving. It fills a window of any shape.</summary>
public sealed class LoadingPicture : Box
{
    public LoadingPicture() : base("LoadingPicture")
    {
        Add(new Box("Scene", (0, 0)) { new Image("loading"), new Cover() });
        Add(new SideFigure("hi", at: (600, -330)));
        Add(new Box("Snow") { new Snowfall() });
    }

    /// <summary>Grows the picture until nothing shows beside it.</summary>
    private sealed class Cover : Component
    {
        protected override void OnEnable() => Fit();

        protected override void OnLateFrame() => Fit();

        private void Fit()
        {
            var (own, room) = (Object.Get<Image>()!.ContentSize, ((Box)Object.Parent!).Size);
            ((Box)Object).Size = own * Math.Max(1, Math.Max(room.X / own.X, room.Y / own.Y));
        }
    }
}
