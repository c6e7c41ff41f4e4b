/*
 * Builds a crowd of sprites and texts in a world of the engine and draws it frame by frame. The
 * constructor places everything once. Each Draw then steps the world, where Mover sets the sprites
 * anew from the clock, collects the picture in a batch and hands that to the renderer. Crowd gives
 * places and sizes in pixels, which are converted here to 1000 units for the window's height.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The crowd as objects of the game, drawn by its engine.</summary>
internal sealed class EngineCrowd : IPainter
{
    private readonly World _world = new(new WorldOptions { Strict = true });
    private readonly DrawBatch _batch = new();
    private readonly Renderer _renderer;

    public EngineCrowd(GraphicsDevice device)
    {
        _renderer = new Renderer(device);
        _world.Resize(Crowd.Width, Crowd.Height);
        var sprites = new SceneObject("sprites") { new Mover() };
        for (var i = 0; i < Crowd.Sprites; i++)
        {
            // Order is the number of the picture, so sprites 0, 5 and 10 share order 0, just as
            // BareCrowd draws one picture after another.
            sprites.Add(new SceneObject("sprite")
            {
                new Sprite(Crowd.Pictures[i % Crowd.Pictures.Length]) { Order = i % Crowd.Pictures.Length },
            });
        }
        World.Place(sprites);
        var texts = new ScreenCanvas("texts", Layer.Popup);
        for (var i = 0; i < Crowd.Texts; i++)
        {
            // Text 7 lies at pixel (300, 125), which becomes (333.3, 138.9). Its y is negated
            // below, since pixels count downwards and the canvas upwards.
            var place = Crowd.PlaceOfText(i) * 1000 / Crowd.Height;
            texts.Add(new Box("text", size: (200, 30), at: (place.X, -place.Y), anchor: Anchor.TopLeft)
            {
                new Label(Crowd.Text(i)) { Size = Crowd.TextSize * 1000f / Crowd.Height, Align = Anchor.TopLeft },
            });
        }
        World.Place(texts);
    }

    /// <summary>How pictures are read when they are drawn smaller.</summary>
    public SamplerState Sampler => _renderer.Sampler;

    /// <summary>The same textures for both ways to draw.</summary>
    public Texture2D TextureOf(int page) => _renderer.TextureOf(page);

    public void Draw(double seconds)
    {
        _world.Step(seconds);
        _world.Draw(_batch);
        _renderer.Draw(_batch);
    }

    public void Dispose()
    {
        _renderer.Dispose();
        _world.Dispose();
    }

    private sealed class Mover : Component
    {
        protected override void OnFrame()
        {
            var children = Object.Children;
            for (var i = 0; i < children.Count; i++)
            {
                // The index stands for the sprite's number, so the children must keep the order in
                // which they were added.
                children[i].Position = World.Current.Camera.ToWorld(Crowd.PlaceOf(i, Clock.GameTime));
                children[i].LocalScale = new Vector2(Crowd.Scale * 1000 / Crowd.Height);
            }
        }
    }
}
