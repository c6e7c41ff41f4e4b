/*
 * Passes text between the game and the system's clipboard through SDL, once WindowInput.Listen has
 * installed it.
 */
using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>The device's clipboard.</summary>
internal sealed unsafe class WindowClipboard : Clipboard
{
    public override string Text
    {
        get
        {
            var text = Sdl.GetClipboard();
            try
            {
                return Marshal.PtrToStringUTF8((nint)text) ?? "";
            }
            finally
            {
                // SDL allocates the text for its caller, so each read would leak memory without
                // this.
                Sdl.Free(text);
            }
        }
        set => _ = Sdl.SetClipboard(value);
    }
}
