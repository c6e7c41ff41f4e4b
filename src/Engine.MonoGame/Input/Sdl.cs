using System.Reflection;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Lumaren.Engine.MonoGame;

/// <summary>What the window needs of the system beyond what MonoGame hands on. The library is the one MonoGame brings.</summary>
internal static unsafe partial class Sdl
{
    private const string Library = "SDL2";

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static partial void Watch(delegate* unmanaged[Cdecl]<nint, SdlEvent*, int> heard, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    public static partial void Unwatch(delegate* unmanaged[Cdecl]<nint, SdlEvent*, int> heard, nint data);

    /// <summary>Whether events of this type are heard: 1 or 0.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_EventState")]
    public static partial byte Hear(uint type, int state);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    public static partial uint WindowFlags(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowFullscreen")]
    public static partial int SetFullscreen(nint window, uint flags);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowMinimumSize")]
    public static partial void SetMinimumSize(nint window, int width, int height);

    [LibraryImport(Library, EntryPoint = "SDL_RestoreWindow")]
    public static partial void Restore(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_RaiseWindow")]
    public static partial void Raise(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int Advise(string name, string value);

    /// <summary>How the system shows windows: "x11", "windows", "cocoa".</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    public static partial byte* ScreenKind();

    /// <summary>Which screen shows this point, or the nearest one.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetPointDisplayIndex")]
    public static partial int ScreenAt(Point* point);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayBounds")]
    public static partial int ScreenPlace(int screen, Rectangle* place);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayDPI")]
    public static partial int ScreenDensity(int screen, out float dotsPerInch, nint across = 0, nint down = 0);

    [LibraryImport(Library, EntryPoint = "SDL_EnableScreenSaver")]
    public static partial void LetScreenRest();

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowWMInfo")]
    public static partial int TellAbout(nint window, int* about);

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int ShowMessage(uint kind, string title, string text, nint window);

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int SetClipboard(string text);

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    public static partial byte* GetClipboard();

    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput")]
    public static partial void StartText();

    /// <summary>The system forgets what is still a draft.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput")]
    public static partial void StopText();

    /// <summary>The buttons of the mouse that are pressed now, wherever it is: the first one is 1.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetGlobalMouseState")]
    public static partial uint MouseButtons(nint x = 0, nint y = 0);

    /// <param name="area">Left, top, width and height of what is written, which the system's list of signs stands beside.</param>
    [LibraryImport(Library, EntryPoint = "SDL_SetTextInputRect")]
    public static partial void PlaceText(int* area);

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    public static partial void Free(void* memory);

    private static nint Find(string name, Assembly assembly, DllImportSearchPath? path) =>
        name != Library ? 0
        : OperatingSystem.IsWindows() ? NativeLibrary.Load("SDL2.dll", assembly, path)
        : OperatingSystem.IsMacOS() ? NativeLibrary.Load("libSDL2-2.0.0.dylib", assembly, path)
        : NativeLibrary.Load("libSDL2-2.0.so.0", assembly, path);
}
